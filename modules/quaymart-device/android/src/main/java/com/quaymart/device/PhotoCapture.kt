package com.quaymart.device

import android.app.Activity
import android.content.Intent
import android.graphics.BitmapFactory
import android.media.ExifInterface
import android.net.Uri
import android.provider.MediaStore
import androidx.core.content.FileProvider
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.CodedException
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File

private const val REQUEST_CODE = 4712

/** Takes a photo with the device's camera app, which needs no camera permission. */
class PhotoCapture : Module() {
  private var waiting: Promise? = null
  private var photo: File? = null

  override fun definition() = ModuleDefinition {
    Name("PhotoCapture")

    AsyncFunction("takePhoto") { promise: Promise ->
      if (waiting != null) {
        promise.reject(CodedException("E_CAMERA_BUSY", "The camera is open already", null))
        return@AsyncFunction
      }
      try {
        openCamera(appContext.throwingActivity)
        waiting = promise
      } catch (error: Exception) {
        promise.reject(CodedException("E_NO_CAMERA", "The camera cannot be opened", error))
      }
    }.runOnQueue(Queues.MAIN)

    OnActivityResult { _, result ->
      if (result.requestCode == REQUEST_CODE) {
        waiting?.resolve(if (result.resultCode == Activity.RESULT_OK) photo?.let(::describe) else null)
        waiting = null
      }
    }
  }

  private fun openCamera(activity: Activity) {
    val folder = File(activity.cacheDir, "photos").apply { mkdirs() }
    val file = File.createTempFile("photo", ".jpg", folder)
    val address = FileProvider.getUriForFile(activity, "${activity.packageName}.photos", file)
    val camera = Intent(MediaStore.ACTION_IMAGE_CAPTURE)
      .putExtra(MediaStore.EXTRA_OUTPUT, address)
      .addFlags(Intent.FLAG_GRANT_WRITE_URI_PERMISSION)
    activity.startActivityForResult(camera, REQUEST_CODE)
    photo = file
  }

  private fun describe(file: File): Map<String, Any> {
    val size = BitmapFactory.Options().apply { inJustDecodeBounds = true }
    BitmapFactory.decodeFile(file.path, size)
    val isTurned = ExifInterface(file.path).getAttributeInt(ExifInterface.TAG_ORIENTATION, 0) >= 5
    return mapOf(
      "uri" to Uri.fromFile(file).toString(),
      "width" to if (isTurned) size.outHeight else size.outWidth,
      "height" to if (isTurned) size.outWidth else size.outHeight
    )
  }
}
