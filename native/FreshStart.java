package com.veltrabank.plenvia;

import android.app.Activity;
import android.content.Intent;
import android.os.Bundle;

/**
 * When Android restarts the app from the list of recent apps, or after it has ended it in the background, it repeats
 * the last start: with a link that was opened long ago. This turns it into a plain start.
 */
final class FreshStart {
  private FreshStart() {}

  /** `state` is what Android has saved of an activity that it recreates. */
  static void ensure(Activity activity, Bundle state) {
    boolean isFromRecents = (activity.getIntent().getFlags() & Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0;
    if (isFromRecents || state != null) activity.setIntent(new Intent(Intent.ACTION_MAIN));
  }
}
