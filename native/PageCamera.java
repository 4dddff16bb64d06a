package com.veltrabank.plenvia;

import android.Manifest;
import android.content.pm.PackageManager;
import android.net.Uri;
import android.webkit.ValueCallback;
import com.facebook.react.ReactPackage;
import com.facebook.react.bridge.NativeModule;
import com.facebook.react.bridge.ReactApplicationContext;
import com.facebook.react.modules.core.PermissionAwareActivity;
import com.reactnativecommunity.webview.RNCWebViewModule;
import com.reactnativecommunity.webview.RNCWebViewModuleImpl;
import com.reactnativecommunity.webview.RNCWebViewPackage;
import java.util.List;

/**
 * Web pages take pictures of the customer either live or through a file input. For live ones, the library asks for
 * permission to use the camera. For a file input it doesn't, and without that permission the camera isn't offered, or
 * nothing happens at all. So this asks there, too.
 */
final class PageCamera extends RNCWebViewModule {
  private PageCamera(ReactApplicationContext context) {
    super(context);
  }

  static void install(List<ReactPackage> packages) {
    packages.replaceAll(one -> one instanceof RNCWebViewPackage ? new Provider() : one);
  }

  @Override
  public boolean startPhotoPickerIntent(
      ValueCallback<Uri[]> callback, String[] types, boolean allowMultiple, boolean isCameraOnly) {
    // Always asks for files, even if the page wants only the camera: then the library opens none since Android 11, and
    // never one for videos. With files, it offers the camera, too, and a customer who refuses the permission can still
    // choose a picture.
    Runnable open = () -> super.startPhotoPickerIntent(callback, types, allowMultiple, false);
    boolean isForPictures = isCameraOnly || String.join(" ", types).matches(".*(image|video).*");
    if (!isForPictures || isAllowed()) {
      open.run();
    } else {
      PermissionAwareActivity activity = (PermissionAwareActivity) getReactApplicationContext().getCurrentActivity();
      activity.requestPermissions(new String[] {Manifest.permission.CAMERA}, 0, (code, permissions, answers) -> {
        open.run();
        return true;
      });
    }
    return true;
  }

  private boolean isAllowed() {
    return getReactApplicationContext().checkSelfPermission(Manifest.permission.CAMERA) == PackageManager.PERMISSION_GRANTED;
  }

  private static final class Provider extends RNCWebViewPackage {
    @Override
    public NativeModule getModule(String name, ReactApplicationContext context) {
      return name.equals(RNCWebViewModuleImpl.NAME) ? new PageCamera(context) : null;
    }
  }
}
