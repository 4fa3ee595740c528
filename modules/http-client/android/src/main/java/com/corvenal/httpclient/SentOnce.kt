package com.corvenal.httpclient

import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.Response
import okio.BufferedSink

/**
 * A body that OkHttp doesn't send again by itself. If the connection breaks before the answer, the server may already have
 * booked the appointment.
 */
internal class SentOnce(private val body: RequestBody) : RequestBody() {
  /** Whether the server has taken nothing and named another address. */
  var isRedirected = false

  override fun contentType() = body.contentType()

  override fun contentLength() = body.contentLength()

  override fun isOneShot() = !isRedirected

  override fun writeTo(sink: BufferedSink) {
    isRedirected = false
    body.writeTo(sink)
  }
}

/** Lets OkHttp follow the redirects that take the body along. */
internal object Redirects : Interceptor {
  private val withBody = setOf(307, 308)

  override fun intercept(chain: Interceptor.Chain): Response {
    val response = chain.proceed(chain.request())
    if (response.code in withBody) (chain.request().body as? SentOnce)?.isRedirected = true
    return response
  }
}
