import ExpoModulesCore

/// What calls need of the phone and no library offers.
public class CallSupportModule: Module {
  public func definition() -> ModuleDefinition {
    Name("CallSupport")

    AsyncFunction("registerVoipToken") {
      VoipReceiver.shared.tellToken()
    }.runOnQueue(.main)

    Function("exitApp") { () -> Void in
      exit(0)
    }

    Function("forceCloseApp") { () -> Void in
      exit(0)
    }
  }
}
