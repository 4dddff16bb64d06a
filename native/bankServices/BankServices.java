package com.veltrabank.plenvia;

import com.facebook.react.ReactPackage;
import com.facebook.react.bridge.NativeModule;
import com.facebook.react.bridge.ReactApplicationContext;
import com.facebook.react.bridge.ReactContextBaseJavaModule;
import com.facebook.react.bridge.ReactMethod;
import com.facebook.react.bridge.ReadableArray;
import com.facebook.react.bridge.ReadableMap;
import com.facebook.react.uimanager.ViewManager;
import com.google.firebase.crashlytics.FirebaseCrashlytics;
import java.util.Collections;
import java.util.List;

/**
 * Reports errors in the app's JavaScript, and what led to them, to Firebase's crash service. The service detects all
 * other crashes by itself.
 */
public final class BankServices extends ReactContextBaseJavaModule {
  BankServices(ReactApplicationContext context) {
    super(context);
  }

  @Override
  public String getName() {
    return "BankServices";
  }

  @ReactMethod
  public void log(String line) {
    FirebaseCrashlytics.getInstance().log(line);
  }

  @ReactMethod
  public void recordError(String message, ReadableArray calls) {
    StackTraceElement[] stack = new StackTraceElement[calls.size()];
    for (int i = 0; i < stack.length; i++) {
      ReadableMap call = calls.getMap(i);
      stack[i] = new StackTraceElement("", call.getString("name"), call.getString("place"), -1);
    }
    Exception error = new ScriptError(message);
    error.setStackTrace(stack);
    FirebaseCrashlytics.getInstance().recordException(error);
  }

  @ReactMethod
  public void setUserId(String userId) {
    FirebaseCrashlytics.getInstance().setUserId(userId);
  }

  @ReactMethod
  public void setAttribute(String name, String value) {
    FirebaseCrashlytics.getInstance().setCustomKey(name, value);
  }

  /** The service lists errors by the name of their class. */
  private static final class ScriptError extends Exception {
    ScriptError(String message) {
      super(message);
    }
  }

  /** Makes the module above available to the app's JavaScript. */
  public static final class Provider implements ReactPackage {
    @Override
    public List<NativeModule> createNativeModules(ReactApplicationContext context) {
      return Collections.singletonList(new BankServices(context));
    }

    @Override
    public List<ViewManager> createViewManagers(ReactApplicationContext context) {
      return Collections.emptyList();
    }
  }
}
