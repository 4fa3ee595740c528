package com.corvenal.callsupport

import android.app.Activity
import java.lang.ref.WeakReference

/** The activity of a call, if this process has opened it. It reports itself here. */
object CallActivity {
  private var opened = WeakReference<Activity>(null)

  val current: Activity?
    get() = opened.get()?.takeUnless { it.isDestroyed }

  fun open(activity: Activity) {
    opened = WeakReference(activity)
  }
}
