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
   * React Native sets no timeouts. Without them, OkHttp would keep using a dead HTTP/2 connection, because it replaces
   * one only after a read or write has timed out. Both timeouts must be shorter than the app's own 30 s, because OkHttp
   * keeps using the connection if the app cancels the request.
   */
  override fun createNewNetworkModuleClient(): OkHttpClient =
    OkHttpClientProvider.createClientBuilder()
      .connectTimeout(10, TimeUnit.SECONDS)
      .readTimeout(25, TimeUnit.SECONDS)
      .writeTimeout(25, TimeUnit.SECONDS)
      // Requests that are stuck on a dead connection count toward this limit, even after the app has canceled them.
      // With the default of 5, five of them would block all other requests to the host. Don't allow many more than 16,
      // because photos would then share a slow connection, and the first one would take much longer to appear.
      .dispatcher(Dispatcher().apply { maxRequestsPerHost = 16 })
      .addInterceptor { chain ->
        // On a slow connection, uploading a bug report's files can take up to two minutes. Raise the read timeout as
        // well, because it starts when the phone has buffered the files, long before they are sent.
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
      // Don't replace the exception of a timeout, because React Native recognizes timeouts by their exception class.
      val shouldKeepError = error is InterruptedIOException || canRetry(chain, error)
      throw if (shouldKeepError) error else InterruptedIOException(error.message).apply { initCause(error) }
    }

  private fun canRetry(chain: Interceptor.Chain, error: IOException): Boolean {
    val request = chain.request()
    val isReadRequest = request.method == "GET" || "/get" in request.url.encodedPath
    val isUnprocessed =
      error is ConnectionShutdownException ||
        (error is StreamResetException && error.errorCode == ErrorCode.REFUSED_STREAM)
    // With HTTP/1.1, the server may simply have closed an idle connection, so OkHttp must be able to retry.
    val isHttp1 = chain.connection()?.protocol() != Protocol.HTTP_2
    return isReadRequest || isUnprocessed || isHttp1
  }
}
