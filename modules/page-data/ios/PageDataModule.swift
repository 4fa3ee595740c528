import ExpoModulesCore
import WebKit

/// Private pages leave nothing. All others store into one place.
public class PageDataModule: Module {
  public func definition() -> ModuleDefinition {
    Name("PageData")

    // A logout does not wait for the end of this.
    AsyncFunction("clear") { () -> Void in
      let stored = WKWebsiteDataStore.allWebsiteDataTypes().subtracting([WKWebsiteDataTypeCookies])
      WKWebsiteDataStore.default().removeData(ofTypes: stored, modifiedSince: .distantPast) {}
    }.runOnQueue(.main)
  }
}
