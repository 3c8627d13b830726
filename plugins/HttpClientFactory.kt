package lumora

import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import java.io.IOException
import java.io.InterruptedIOException
import java.util.concurrent.TimeUnit
import okhttp3.Dispatcher
import okhttp3.Interceptor
import okhttp3.OkHttpClient
import okhttp3.Protocol
import okhttp3.Response
import okhttp3.internal.http2.ConnectionShutdownException
import okhttp3.internal.http2.ErrorCode
import okhttp3.internal.http2.StreamResetException

/** Creates the HTTP clients for requests and images. */
class HttpClientFactory : OkHttpClientFactory {
  /**
   * React Native sets no timeouts, so OkHttp would keep using an HTTP/2 connection that has died unnoticed. It replaces
   * such a connection only after a read or write has timed out. Both timeouts must be shorter than the app's own 30 s,
   * because a request that the app cancels leaves the connection in use.
   */
  override fun createNewNetworkModuleClient(): OkHttpClient =
    OkHttpClientProvider.createClientBuilder()
      .connectTimeout(10, TimeUnit.SECONDS)
      .readTimeout(25, TimeUnit.SECONDS)
      .writeTimeout(25, TimeUnit.SECONDS)
      // Requests that are stuck on a dead connection count toward this limit, even after the app has canceled them.
      // With the default of 5, no other request to the host would be sent.
      .dispatcher(Dispatcher().apply { maxRequestsPerHost = 64 })
      .addInterceptor { chain ->
        // On a slow connection, uploading a bug report's files can take up to two minutes. The read timeout starts when
        // the phone has buffered the files, long before they are sent.
        val isScreenshotUpload = chain.request().url.encodedPath.endsWith("/attachTemporaryFile")
        when {
          isScreenshotUpload -> chain.withReadTimeout(115, TimeUnit.SECONDS).withWriteTimeout(115, TimeUnit.SECONDS)
          else -> chain
        }.proceed(chain.request())
      }
      .addNetworkInterceptor(NoWriteRetryInterceptor())
      .build()
}

/**
 * Keeps OkHttp from retrying write requests when a connection breaks, because the server may have processed them
 * already. Turns the error into an `InterruptedIOException`, after which OkHttp never retries. The app then treats the
 * response as lost.
 */
private class NoWriteRetryInterceptor : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response =
    try {
      chain.proceed(chain.request())
    } catch (error: IOException) {
      // React Native recognizes a timeout by the class of its exception, so timeouts must keep it.
      val shouldKeepError = error is InterruptedIOException || canRetry(chain, error)
      throw if (shouldKeepError) error else InterruptedIOException(error.message).apply { initCause(error) }
    }

  private fun canRetry(chain: Interceptor.Chain, error: IOException): Boolean {
    val request = chain.request()
    val isReadRequest = request.method == "GET" || "/get" in request.url.encodedPath
    val isUnprocessed =
      error is ConnectionShutdownException ||
        (error is StreamResetException && error.errorCode == ErrorCode.REFUSED_STREAM)
    // With HTTP/1.1, such an error may only mean that the server has closed an idle connection, so a retry is needed.
    val isHttp1 = chain.connection()?.protocol() != Protocol.HTTP_2
    return isReadRequest || isUnprocessed || isHttp1
  }
}
