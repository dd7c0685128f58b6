package com.quaymart.device

import android.content.Intent
import android.net.Uri
import android.os.Build
import android.provider.Settings
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Opens the system's notification settings for the app. */
class AndroidNotificationSettings : Module() {
  override fun definition() = ModuleDefinition {
    Name("AndroidNotificationSettings")

    Function("openNotificationSettings") {
      val activity = appContext.throwingActivity
      activity.startActivity(settingsOf(activity.packageName))
    }
  }

  private fun settingsOf(packageName: String): Intent =
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.O) {
      Intent(Settings.ACTION_APP_NOTIFICATION_SETTINGS)
        .putExtra(Settings.EXTRA_APP_PACKAGE, packageName)
    } else {
      Intent(Settings.ACTION_APPLICATION_DETAILS_SETTINGS, Uri.fromParts("package", packageName, null))
    }
}
