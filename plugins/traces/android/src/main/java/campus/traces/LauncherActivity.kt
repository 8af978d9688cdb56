package campus.traces

import android.app.Activity
import android.content.Intent
import android.os.Bundle

/**
 * What the app's icon opens: it starts the app, or brings it back as it was left. The main activity would close all
 * that lies over it, like the sign-in page in the phone's browser.
 */
class LauncherActivity : Activity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    // Where a message or the store has started the app, Android 10 lays this over it when the icon is pressed. Messages
    // come without the icon's flag, and close what lies over their page.
    val isIcon = (intent.flags and Intent.FLAG_ACTIVITY_RESET_TASK_IF_NEEDED) != 0
    if (isTaskRoot || !isIcon) startActivity(Intent(intent).setClassName(this, "$packageName.MainActivity"))
    finish()
  }
}
