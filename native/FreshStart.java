package com.veltrabank.plenvia;

import android.app.Activity;
import android.content.Intent;
import android.os.Bundle;

/**
 * Android starts the app again as the last time: by a link that was opened long ago. It does so from the list of recent
 * apps, and after it has ended the app in the background. This makes a plain start of it.
 */
final class FreshStart {
  private FreshStart() {}

  /** The state is what Android has kept of a page that it builds again. */
  static void ensure(Activity page, Bundle state) {
    boolean isFromRecents = (page.getIntent().getFlags() & Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0;
    if (isFromRecents || state != null) page.setIntent(new Intent(Intent.ACTION_MAIN));
  }
}
