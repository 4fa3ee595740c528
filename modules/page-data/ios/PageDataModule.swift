import ExpoModulesCore
import WebKit

/// Private pages store nothing. All others share one store. The application's own requests have a cache apart.
public class PageDataModule: Module {
  public func definition() -> ModuleDefinition {
    Name("PageData")

    // A logout does not wait for the end of this.
    AsyncFunction("clear") { () -> Void in
      let stored = WKWebsiteDataStore.allWebsiteDataTypes().subtracting([WKWebsiteDataTypeCookies])
      URLCache.shared.removeAllCachedResponses()
      WKWebsiteDataStore.default().removeData(ofTypes: stored, modifiedSince: .distantPast) {}
    }.runOnQueue(.main)
  }
}
