package modules.appupdate

import android.os.SystemClock
import com.google.android.play.core.appupdate.AppUpdateInfo
import com.google.android.play.core.appupdate.AppUpdateManagerFactory
import com.google.android.play.core.appupdate.AppUpdateOptions
import com.google.android.play.core.install.model.AppUpdateType
import com.google.android.play.core.install.model.InstallStatus
import com.google.android.play.core.install.model.UpdateAvailability
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Milliseconds after the start in which nobody can have begun an order. */
private const val START = 5000

/** Updates the app by the Play Store. App/src/core/platform/appUpdate.ts calls it. */
class AppUpdateModule : Module() {
  private val store by lazy {
    AppUpdateManagerFactory.create(appContext.reactContext ?: throw Exceptions.ReactContextLost())
  }
  private var found: AppUpdateInfo? = null

  private fun way(isImmediate: Boolean) =
    AppUpdateOptions.defaultOptions(if (isImmediate) AppUpdateType.IMMEDIATE else AppUpdateType.FLEXIBLE)

  override fun definition() = ModuleDefinition {
    Name("AppUpdate")

    // The store restarts the app to install what it has loaded in the background: never while the user is at work.
    OnCreate {
      val begin = SystemClock.elapsedRealtime()
      store.appUpdateInfo.addOnSuccessListener {
        val isStart = SystemClock.elapsedRealtime() - begin < START
        if (isStart && it.installStatus() == InstallStatus.DOWNLOADED) store.completeUpdate()
      }
    }

    AsyncFunction("find") { isImmediate: Boolean, promise: Promise ->
      store.appUpdateInfo.addOnCompleteListener { answer ->
        found = answer.takeIf { it.isSuccessful }?.result?.takeIf {
          it.updateAvailability() != UpdateAvailability.UPDATE_NOT_AVAILABLE && it.isUpdateTypeAllowed(way(isImmediate))
        }
        promise.resolve(found != null)
      }
    }

    AsyncFunction("start") { isImmediate: Boolean ->
      found?.let { store.startUpdateFlow(it, appContext.throwingActivity, way(isImmediate)) }
      // the store takes each answer once
      found = null
    }
  }
}
