package com.corvenal.httpclient

import java.io.IOException
import okhttp3.Interceptor
import okhttp3.Response
import okhttp3.ResponseBody.Companion.asResponseBody
import okio.AsyncTimeout
import okio.Buffer
import okio.ForwardingSource
import okio.Source
import okio.buffer

/** What the script sends arrives once, and half an answer is none. */
internal object CarefulCalls : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val once = request.body?.let { request.newBuilder().method(request.method, SentOnce(it)).build() }
    val response = chain.proceed(once ?: request)
    // React Native limits the whole call, which a long document would never meet. From here on only a standstill counts.
    (chain.call().timeout() as? AsyncTimeout)?.exit()
    val body = response.body ?: return response
    val told = ToldErrors(body.source()).buffer().asResponseBody(body.contentType(), body.contentLength())
    return response.newBuilder().body(told).build()
  }
}

/** React Native takes an error without a text for a success, and OkHttp has none for some answers that break off. */
private class ToldErrors(answer: Source) : ForwardingSource(answer) {
  override fun read(sink: Buffer, byteCount: Long): Long =
    try {
      super.read(sink, byteCount)
    } catch (error: IOException) {
      throw if (error.message == null) IOException("The answer broke off.", error) else error
    }
}
