package com.corvenal.pagedata

import android.webkit.CookieManager
import android.webkit.WebStorage
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** All pages share one store, also private ones. The application's own requests use the same cookies. */
class PageDataModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("PageData")

    AsyncFunction("clear") {
      WebStorage.getInstance().deleteAllData()
      val cookies = CookieManager.getInstance()
      // Otherwise they would still be on the disk for half a minute, and return if the process ends in that time.
      cookies.removeAllCookies { cookies.flush() }
    }.runOnQueue(Queues.MAIN)
  }
}
