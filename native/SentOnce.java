package com.veltrabank.plenvia;

import com.facebook.react.modules.network.NetworkingModule;
import java.io.IOException;
import java.util.concurrent.TimeUnit;
import okhttp3.ConnectionPool;
import okhttp3.MediaType;
import okhttp3.Request;
import okhttp3.RequestBody;
import okio.BufferedSink;

/**
 * Sends each request with a body only once. If a connection breaks before the answer, Android's client would resend the
 * request by itself: the bank would then have two orders, and the app would know of one. With this, the app learns that
 * the answer was lost, and checks what was done.
 */
final class SentOnce extends RequestBody {
  private final RequestBody body;

  private SentOnce(RequestBody body) {
    this.body = body;
  }

  /**
   * Many servers close a connection that has been idle for 5 seconds. A request sent at that moment would be lost, so
   * the app closes the connection first. By default, React Native would also keep copies of holdings and balances in a
   * file.
   */
  static void install() {
    ConnectionPool connections = new ConnectionPool(5, 4, TimeUnit.SECONDS);
    NetworkingModule.setCustomClientBuilder(client -> client
      .connectionPool(connections)
      .cache(null)
      .addInterceptor(chain -> chain.proceed(once(chain.request()))));
  }

  private static Request once(Request request) {
    RequestBody body = request.body();
    return body == null ? request : request.newBuilder().method(request.method(), new SentOnce(body)).build();
  }

  @Override
  public boolean isOneShot() {
    return true;
  }

  @Override
  public MediaType contentType() {
    return body.contentType();
  }

  @Override
  public long contentLength() throws IOException {
    return body.contentLength();
  }

  @Override
  public void writeTo(BufferedSink sink) throws IOException {
    body.writeTo(sink);
  }
}
