package com.corvenal.callsupport

import android.app.ActivityManager
import android.os.Process
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** What calls need of the phone and no library offers. */
class CallSupportModule : Module() {
  private val callActivity
    get() = appContext.currentActivity?.takeIf { it.javaClass.simpleName == "IncomingCallActivity" }

  override fun definition() = ModuleDefinition {
    Name("CallSupport")

    Function("isCallActivityInFront") { callActivity != null }

    Function("closeCallActivity") { callActivity?.finishAndRemoveTask() }

    // The activities end first: Android restarts a process that dies under an open one.
    Function("exitApp") {
      appContext.currentActivity?.finishAffinity()
      Process.killProcess(Process.myPid())
    }

    Function("forceCloseApp") {
      val activities = appContext.reactContext?.getSystemService(ActivityManager::class.java)
      activities?.appTasks?.forEach { it.finishAndRemoveTask() }
      Process.killProcess(Process.myPid())
    }
  }
}
