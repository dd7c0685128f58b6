package com.quaymart.device

import androidx.core.content.FileProvider

/** Lets the camera app write into the app's cache. */
class PhotoProvider : FileProvider()
