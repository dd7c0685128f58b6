package com.quaymart.device

import android.content.Context
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/**
 * A fresh install collects no analytics until the link service has said where the user came from,
 * so that the first events already carry the campaign. Releasing the gate twice does no harm.
 */
class FirebaseAnalyticsGate : Module() {
  override fun definition() = ModuleDefinition {
    Name("FirebaseAnalyticsGate")

    Function("releaseGate") {
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      // By reflection, because a build without the analytics keys has no such class.
      val analytics = Class.forName("com.google.firebase.analytics.FirebaseAnalytics")
      val instance = analytics.getMethod("getInstance", Context::class.java).invoke(null, context)
      analytics
        .getMethod("setAnalyticsCollectionEnabled", Boolean::class.javaPrimitiveType)
        .invoke(instance, true)
      Unit
    }
  }
}
