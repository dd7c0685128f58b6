package com.quaymart.device

import android.view.OrientationEventListener
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Tells how the device is held, also while the screen is locked to one orientation. */
class DeviceOrientation : Module() {
  private var listener: OrientationEventListener? = null
  private var held: String? = null

  override fun definition() = ModuleDefinition {
    Name("DeviceOrientation")

    Events("onChange")

    OnStartObserving {
      held = null
      listener = object : OrientationEventListener(appContext.reactContext) {
        override fun onOrientationChanged(degrees: Int) = report(degrees)
      }.also { it.enable() }
    }

    OnStopObserving { stop() }

    OnDestroy { stop() }
  }

  private fun stop() {
    listener?.disable()
    listener = null
  }

  private fun report(degrees: Int) {
    val name = nameOf(degrees) ?: return
    if (name == held) return
    held = name
    sendEvent("onChange", mapOf("orientation" to name))
  }

  /** Null for a device that lies flat or is held between two orientations. */
  private fun nameOf(degrees: Int): String? = when (degrees) {
    in 0..30, in 330..359 -> "portrait"
    in 60..120 -> "landscape-left"
    in 150..210 -> "portrait-upside-down"
    in 240..300 -> "landscape-right"
    else -> null
  }
}
