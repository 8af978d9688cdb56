package campus.traces

import android.net.Uri
import android.webkit.CookieManager
import android.webkit.GeolocationPermissions
import android.webkit.WebStorage
import android.webkit.WebView
import androidx.browser.customtabs.CustomTabsClient
import androidx.browser.customtabs.CustomTabsIntent
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class TracesModule : Module() {
  private val context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  private fun hasPrivateTabs(): Boolean {
    val browser = CustomTabsClient.getPackageName(context, null) ?: return false
    return CustomTabsClient.isEphemeralBrowsingSupported(context, browser)
  }

  override fun definition() = ModuleDefinition {
    Name("Traces")

    AsyncFunction("clearWebData") { promise: Promise ->
      WebStorage.getInstance().deleteAllData()
      GeolocationPermissions.getInstance().clearAll()
      // The cache is shared by all web views, but only one of them can empty it.
      WebView(context).apply {
        clearCache(true)
        destroy()
      }
      CookieManager.getInstance().removeAllCookies {
        CookieManager.getInstance().flush()
        promise.resolve()
      }
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("hasPrivateTabs") {
      hasPrivateTabs()
    }

    AsyncFunction("openPrivateTab") { address: String ->
      CustomTabsIntent.Builder()
        .setEphemeralBrowsingEnabled(hasPrivateTabs())
        .build()
        .launchUrl(appContext.throwingActivity, Uri.parse(address))
    }.runOnQueue(Queues.MAIN)
  }
}
