package com.corvenal.callsupport

import android.app.NotificationManager
import android.content.ActivityNotFoundException
import android.content.Context
import android.content.Intent
import android.net.Uri
import android.os.Build
import android.provider.Settings
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** From Android 14 on, the member decides whether a ringing call may take the whole screen. */
class FullScreenIntentModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("FullScreenIntent")

    AsyncFunction<Boolean>("canUseFullScreenIntent") {
      Build.VERSION.SDK_INT < Build.VERSION_CODES.UPSIDE_DOWN_CAKE ||
        context.getSystemService(NotificationManager::class.java).canUseFullScreenIntent()
    }

    Function("openFullScreenIntentSettings") {
      try {
        open(Settings.ACTION_MANAGE_APP_USE_FULL_SCREEN_INTENT)
      } catch (missing: ActivityNotFoundException) {
        // Older systems and some makers have no such page.
        open(Settings.ACTION_APPLICATION_DETAILS_SETTINGS)
      }
    }
  }

  private fun open(action: String) {
    val page = Intent(action, Uri.parse("package:${context.packageName}"))
    context.startActivity(page.addFlags(Intent.FLAG_ACTIVITY_NEW_TASK))
  }
}
