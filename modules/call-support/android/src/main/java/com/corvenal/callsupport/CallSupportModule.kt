package com.corvenal.callsupport

import android.app.ActivityManager
import android.app.NotificationManager
import android.content.Context
import android.os.Build
import android.os.Process
import expo.modules.kotlin.AppContext
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import expo.modules.kotlin.views.ExpoView

/** Keeps the screen on while it shows, in whichever activity. */
class AwakeView(context: Context, appContext: AppContext) : ExpoView(context, appContext) {
  init {
    keepScreenOn = true
  }
}

/** What calls need of the phone and no library offers. */
class CallSupportModule : Module() {
  private val callActivity = "IncomingCallActivity"

  private val tasks
    get() = appContext.reactContext?.getSystemService(ActivityManager::class.java)?.appTasks.orEmpty()

  private val notifications
    get() = appContext.reactContext?.getSystemService(NotificationManager::class.java)

  /** Android throws for a task that has just ended. That must not keep the phone from ringing. */
  private fun withTask(isCall: Boolean, act: (ActivityManager.AppTask) -> Unit) {
    runCatching {
      tasks.find { isCall == it.taskInfo.baseIntent.component?.className?.endsWith(".$callActivity") }?.let(act)
    }
  }

  private fun closeCallActivity() = withTask(isCall = true) { it.finishAndRemoveTask() }

  private fun setCallOverLock(isOverLock: Boolean) {
    val activity = CallActivity.current
    // Android remembers the last choice for an activity whose process has ended, and nobody else can change it.
    if (activity == null && isOverLock) closeCallActivity()
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.O_MR1) activity?.setShowWhenLocked(isOverLock)
  }

  override fun definition() = ModuleDefinition {
    Name("CallSupport")

    View(AwakeView::class) {}

    // Over the open application: the member doesn't allow them, or "Do Not Disturb" is on. "All" lets everything through,
    // and only "unknown" is lower.
    Function("hidesNotifications") {
      notifications?.run {
        !areNotificationsEnabled() || currentInterruptionFilter > NotificationManager.INTERRUPTION_FILTER_ALL
      } ?: false
    }

    Function("isCallActivityInFront") { appContext.currentActivity?.javaClass?.simpleName == callActivity }

    Function("showCallActivity") { withTask(isCall = true) { it.moveToFront() } }

    Function("showMainActivity") { withTask(isCall = false) { it.moveToFront() } }

    Function("setCallOverLock") { isOverLock: Boolean -> setCallOverLock(isOverLock) }

    // Also from the main activity: a logout there ends the call.
    Function("closeCallActivity") { closeCallActivity() }

    // The activities end first: Android restarts a process that dies under an open one.
    Function("exitApp") {
      closeCallActivity()
      appContext.currentActivity?.finishAffinity()
      Process.killProcess(Process.myPid())
    }

    Function("forceCloseApp") {
      tasks.forEach { it.finishAndRemoveTask() }
      Process.killProcess(Process.myPid())
    }
  }
}
