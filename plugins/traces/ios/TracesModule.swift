import ExpoModulesCore
import WebKit

public class TracesModule: Module {
  public func definition() -> ModuleDefinition {
    Name("Traces")

    AsyncFunction("clearWebData") { (promise: Promise) in
      WKWebsiteDataStore.default().removeData(
        ofTypes: WKWebsiteDataStore.allWebsiteDataTypes(),
        modifiedSince: .distantPast
      ) {
        promise.resolve()
      }
    }
    .runOnQueue(.main)
  }
}
