package com.quaymart.device

import android.content.Context
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.util.UUID

/**
 * The id under which the marketing service knows this device. Its SDK stores it but does not tell,
 * and takes over one that it finds: the first report of the device need not wait for it.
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
