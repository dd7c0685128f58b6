package com.quaymart.device

import android.content.Context
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.util.UUID

/**
 * The marketing service's id for this device. Its SDK does not expose the id, so it is read from
 * the SDK's preferences. A missing id is created there and the SDK adopts it, so the app can report
 * the device before the SDK has started.
 */
class MarketingDevice : Module() {
  override fun definition() = ModuleDefinition {
    Name("MarketingDevice")

    Function("getDeviceId") {
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      val stored = context.getSharedPreferences("com.iterable.iterableapi", Context.MODE_PRIVATE)
      stored.getString(ID, null) ?: UUID.randomUUID().toString().also {
        stored.edit().putString(ID, it).apply()
      }
    }
  }

  private companion object {
    const val ID = "itbl_deviceid"
  }
}
