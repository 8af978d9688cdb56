import ExpoModulesCore

/// What the back end tells about a person neither lies in a cache on the disk nor leaves the phone with a backup.
public class TracesAppDelegateSubscriber: ExpoAppDelegateSubscriber {
  public func application(
    _ application: UIApplication,
    willFinishLaunchingWithOptions launchOptions: [UIApplication.LaunchOptionsKey: Any]? = nil
  ) -> Bool {
    URLCache.shared.removeAllCachedResponses()
    URLCache.shared.diskCapacity = 0
    keepDatabaseOutOfBackups()
    return true
  }

  /// The folder is where expo-sqlite puts its databases. It is made here, or the first backup would still hold it.
  private func keepDatabaseOutOfBackups() {
    var folder = URL.documentsDirectory.appending(path: "SQLite", directoryHint: .isDirectory)
    var values = URLResourceValues()
    values.isExcludedFromBackup = true
    do {
      try FileManager.default.createDirectory(at: folder, withIntermediateDirectories: true)
      try folder.setResourceValues(values)
    } catch {
      NSLog("The database stays in backups: %@", error.localizedDescription)
    }
  }
}
