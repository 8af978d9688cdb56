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
    startActivity(Intent(intent).setClassName(this, "$packageName.MainActivity"))
    finish()
  }
}
