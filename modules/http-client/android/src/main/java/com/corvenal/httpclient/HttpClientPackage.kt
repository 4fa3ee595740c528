package com.corvenal.httpclient

import android.app.Application
import android.content.Context
import com.facebook.react.modules.network.NetworkingModule
import com.facebook.react.modules.network.OkHttpClientProvider
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import java.util.concurrent.TimeUnit
import okhttp3.ConnectionPool
import okhttp3.OkHttpClient
import okhttp3.Protocol

/** How React Native reaches servers. It is told when the process starts, before it makes its first client. */
class HttpClientPackage : Package, ApplicationLifecycleListener {
  override fun createApplicationLifecycleListeners(context: Context) = listOf(this)

  override fun onCreate(application: Application) {
    // Clients of a factory come without the cache that React Native gives to the script's calls.
    val cache by lazy { OkHttpClientProvider.createClientBuilder(application).build().cache }
    OkHttpClientProvider.setOkHttpClientFactory(::createClient)
    NetworkingModule.setCustomClientBuilder { builder ->
      builder.cache(cache).addInterceptor(CarefulCalls).addNetworkInterceptor(Redirects)
    }
  }

  /** For the script's calls, pictures and sockets. */
  private fun createClient(): OkHttpClient =
    OkHttpClientProvider.createClientBuilder()
      // With HTTP/2 all calls share one connection, for a quarter of an hour even after the network behind it has died.
      .protocols(listOf(Protocol.HTTP_1_1))
      // Many servers close a connection after 5 idle seconds. What is sent on it just then is lost.
      .connectionPool(ConnectionPool(5, 4, TimeUnit.SECONDS))
      // For a standstill, not for the whole answer. React Native would wait for ever.
      .readTimeout(2, TimeUnit.MINUTES)
      .build()
}
