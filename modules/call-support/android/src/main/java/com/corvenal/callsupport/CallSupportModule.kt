package com.corvenal.callsupport

import android.app.ActivityManager
import android.os.Process
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** What calls need of the phone and no library offers. */
class CallSupportModule : Module() {
  private val callActivity = "IncomingCallActivity"

  private val tasks
    get() = appContext.reactContext?.getSystemService(ActivityManager::class.java)?.appTasks.orEmpty()

  private fun closeCallActivity() {
    tasks.find { it.taskInfo.baseIntent.component?.className?.endsWith(".$callActivity") == true }?.finishAndRemoveTask()
  }

  override fun definition() = ModuleDefinition {
    Name("CallSupport")

    Function("isCallActivityInFront") { appContext.currentActivity?.javaClass?.simpleName == callActivity }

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
