import ExpoModulesCore

/// Answers of the back end tell about a person: none of them is cached on the disk.
public class TracesAppDelegateSubscriber: ExpoAppDelegateSubscriber {
  public func application(
    _ application: UIApplication,
    willFinishLaunchingWithOptions launchOptions: [UIApplication.LaunchOptionsKey: Any]? = nil
  ) -> Bool {
    URLCache.shared.removeAllCachedResponses()
    URLCache.shared.diskCapacity = 0
    return true
  }
}
