package com.veltrabank.plenvia;

import android.content.ClipData;
import android.content.ClipDescription;
import android.content.ClipboardManager;
import android.os.Build;
import com.facebook.react.bridge.Promise;
import com.facebook.react.bridge.ReactApplicationContext;
import com.facebook.react.bridge.ReactContextBaseJavaModule;
import com.facebook.react.bridge.ReactMethod;

/**
 * Clears the clipboard without reading it, and without copying an empty text. Newer versions of Android tell the
 * customer about both.
 */
public final class ClipboardCleaner extends ReactContextBaseJavaModule {
  ClipboardCleaner(ReactApplicationContext context) {
    super(context);
  }

  @Override
  public String getName() {
    return "ClipboardCleaner";
  }

  /** Only removes texts. */
  @ReactMethod
  public void clear(Promise promise) {
    try {
      ClipboardManager clipboard = getReactApplicationContext().getSystemService(ClipboardManager.class);
      ClipDescription content = clipboard.getPrimaryClipDescription();
      if (content != null && content.hasMimeType("text/*")) {
        if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.P) clipboard.clearPrimaryClip();
        else clipboard.setPrimaryClip(ClipData.newPlainText(null, ""));
      }
      promise.resolve(null);
    } catch (Exception failure) {
      promise.reject("clipboard", failure);
    }
  }
}
