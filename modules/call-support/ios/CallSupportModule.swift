import ExpoModulesCore

/// What calls need of the phone and no library offers.
public class CallSupportModule: Module {
  public func definition() -> ModuleDefinition {
    Name("CallSupport")

    AsyncFunction("registerVoipToken") {
      VoipReceiver.shared.tellToken()
    }.runOnQueue(.main)

    /// Pickers, sheets, previews and alerts are presented; the application's own screens never are.
    AsyncFunction("isCovered") { () -> Bool in
      appContext?.utilities?.currentViewController()?.presentingViewController != nil
    }.runOnQueue(.main)

    Function("exitApp") { () -> Void in
      exit(0)
    }

    Function("forceCloseApp") { () -> Void in
      exit(0)
    }
  }
}
