package com.quaymart.device

import android.app.PendingIntent
import android.content.BroadcastReceiver
import android.content.ComponentName
import android.content.Context
import android.content.Intent
import android.content.IntentFilter
import android.content.IntentSender
import android.os.Build
import android.os.Handler
import android.os.Looper
import androidx.core.content.ContextCompat
import androidx.core.content.IntentCompat
import expo.modules.kotlin.Promise
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val REQUEST_CODE = 4713

/** The sheet may be gone before the system says what was chosen in it. */
private const val LATEST_ANSWER = 500L

/** The system's share sheet. Answers the chosen target, or null when nothing was shared. */
class ShareSheet : Module() {
  private var waiting: Promise? = null
  private var stopListening = {}
  private val mainThread = Handler(Looper.getMainLooper())

  override fun definition() = ModuleDefinition {
    Name("ShareSheet")

    AsyncFunction("share") { text: String, title: String?, promise: Promise ->
      end(null)
      val activity = appContext.throwingActivity
      val message = Intent(Intent.ACTION_SEND)
        .setType("text/plain")
        .putExtra(Intent.EXTRA_TEXT, text)
        .putExtra(Intent.EXTRA_SUBJECT, title)
      val chooser = Intent.createChooser(message, title, listen(activity.applicationContext))
      activity.startActivityForResult(chooser, REQUEST_CODE)
      waiting = promise
    }.runOnQueue(Queues.MAIN)

    OnActivityResult { _, result ->
      if (result.requestCode == REQUEST_CODE) {
        val ended = waiting
        mainThread.postDelayed({ if (waiting === ended) end(null) }, LATEST_ANSWER)
      }
    }

    OnDestroy { mainThread.post { end(null) } }
  }

  private fun listen(context: Context): IntentSender {
    val action = "${context.packageName}.SHARED"
    val listener = object : BroadcastReceiver() {
      override fun onReceive(context: Context, intent: Intent) {
        val target = IntentCompat.getParcelableExtra(
          intent,
          Intent.EXTRA_CHOSEN_COMPONENT,
          ComponentName::class.java
        )
        end(target?.flattenToString().orEmpty())
      }
    }
    ContextCompat.registerReceiver(
      context,
      listener,
      IntentFilter(action),
      ContextCompat.RECEIVER_NOT_EXPORTED
    )
    stopListening = { context.unregisterReceiver(listener) }

    // The system adds the chosen target, so the intent must be mutable (the default before API 31).
    val isOpen = if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.S) PendingIntent.FLAG_MUTABLE else 0
    val report = Intent(action).setPackage(context.packageName)
    return PendingIntent.getBroadcast(context, 0, report, PendingIntent.FLAG_UPDATE_CURRENT or isOpen)
      .intentSender
  }

  private fun end(target: String?) {
    stopListening()
    stopListening = {}
    waiting?.resolve(target)
    waiting = null
  }
}
