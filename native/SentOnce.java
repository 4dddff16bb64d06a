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
 * What the app sends goes out once. When a line breaks before the answer, Android's client would send it again by itself:
 * the bank has two orders then, and the app hears of one. As it is, the app hears that the answer was lost, and looks.
 */
final class SentOnce extends RequestBody {
  private final RequestBody body;

  private SentOnce(RequestBody body) {
    this.body = body;
  }

  /**
   * Many servers close a line that has rested for 5 seconds. What went out on it at that moment would be lost, so the app
   * gives it up first.
   */
  static void install() {
    ConnectionPool lines = new ConnectionPool(5, 4, TimeUnit.SECONDS);
    NetworkingModule.setCustomClientBuilder(client -> client
      .connectionPool(lines)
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
