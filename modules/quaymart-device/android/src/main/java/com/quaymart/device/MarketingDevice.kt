package com.quaymart.device

import android.content.Context
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** The id under which the marketing service knows this device. Its SDK stores it but does not tell. */
class MarketingDevice : Module() {
  override fun definition() = ModuleDefinition {
    Name("MarketingDevice")

    Function("getDeviceId") {
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      context
        .getSharedPreferences("com.iterable.iterableapi", Context.MODE_PRIVATE)
        .getString("itbl_deviceid", null) ?: ""
    }
  }
}
