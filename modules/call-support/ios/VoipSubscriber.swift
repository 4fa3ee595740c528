import ExpoModulesCore

/// A VoIP push may start the application, so the receiver must exist before any script runs.
public class VoipSubscriber: ExpoAppDelegateSubscriber {
  public func application(
    _ application: UIApplication,
    didFinishLaunchingWithOptions launchOptions: [UIApplication.LaunchOptionsKey: Any]? = nil
  ) -> Bool {
    VoipReceiver.shared.start()
    return true
  }
}
