package com.veltrabank.plenvia;

import android.app.Activity;
import android.content.Intent;

/**
 * When Android brings the app back from the list of recent apps, it starts it as the last time: by a link that was opened
 * long ago. This makes a plain start of it.
 */
final class FreshStart {
  private FreshStart() {}

  static void ensure(Activity page) {
    boolean isFromRecents = (page.getIntent().getFlags() & Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0;
    if (isFromRecents) page.setIntent(new Intent(Intent.ACTION_MAIN));
  }
}
