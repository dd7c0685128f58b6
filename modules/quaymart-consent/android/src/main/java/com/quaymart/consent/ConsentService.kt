package com.quaymart.consent

import android.app.Application
import androidx.fragment.app.FragmentActivity
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.CodedException
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import io.didomi.sdk.Didomi
import io.didomi.sdk.DidomiInitializeParameters
import io.didomi.sdk.events.ConsentChangedEvent
import io.didomi.sdk.events.EventListener

/** Asks the user what the app may use data for, by the consent service's own SDK. */
class ConsentService : Module() {
  private val service get() = Didomi.getInstance()
  private val activity get() = appContext.throwingActivity as FragmentActivity

  override fun definition() = ModuleDefinition {
    Name("ConsentService")

    Events("onChange")

    // Whatever is read before the service is ready throws.
    AsyncFunction("initialise") { apiKey: String, noticeId: String, promise: Promise ->
      val application = appContext.reactContext?.applicationContext as? Application
        ?: throw Exceptions.ReactContextLost()
      var waiting: Promise? = promise
      service.onReady {
        waiting?.resolve()
        waiting = null
      }
      service.onError {
        waiting?.reject(CodedException("E_CONSENT", "The consent service cannot start", null))
        waiting = null
      }
      service.addEventListener(object : EventListener() {
        override fun consentChanged(event: ConsentChangedEvent) = sendEvent("onChange")
      })
      service.initialize(application, DidomiInitializeParameters(apiKey = apiKey, noticeId = noticeId))
    }

    AsyncFunction("getRegulation") { service.applicableRegulation.value }

    AsyncFunction("shouldCollectStatus") { service.shouldUserStatusBeCollected() }

    AsyncFunction("agreeToAll") { service.setUserAgreeToAll() }

    AsyncFunction("setUpInterface") { service.setupUI(activity) }.runOnQueue(Queues.MAIN)

    AsyncFunction("showNotice") { service.showNotice(activity) }.runOnQueue(Queues.MAIN)

    AsyncFunction("showPreferences") { service.showPreferences(activity) }.runOnQueue(Queues.MAIN)

    AsyncFunction("getPurposes") {
      // Before any choice all purposes are listed as disabled, which is no refusal.
      if (service.isUserStatusPartial) {
        emptyMap()
      } else {
        service.currentUserStatus.purposes.mapValues { (_, purpose) -> mapOf("enabled" to purpose.enabled) }
      }
    }
  }
}
