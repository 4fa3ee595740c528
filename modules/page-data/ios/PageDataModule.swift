import ExpoModulesCore
import WebKit

/// Private pages store nothing. All others share one store. The application's own requests have a cache and cookies apart.
public class PageDataModule: Module {
  public func definition() -> ModuleDefinition {
    Name("PageData")

    // A logout does not wait for the end of this.
    AsyncFunction("clear") { () -> Void in
      URLCache.shared.removeAllCachedResponses()
      let all = WKWebsiteDataStore.allWebsiteDataTypes()
      WKWebsiteDataStore.default().removeData(ofTypes: all, modifiedSince: .distantPast) {
        // Only now, because an open page hands its cookies on to the application's requests.
        HTTPCookieStorage.shared.removeCookies(since: .distantPast)
      }
    }.runOnQueue(.main)
  }
}
