#import <React/RCTBridgeModule.h>
@import FirebaseCore;
@import FirebaseCrashlytics;
@import FirebaseMessaging;

/// Firebase's crash service, as in BankServices.java, and its push service. expo-notifications shows the notifications.
@interface BankServices : NSObject <RCTBridgeModule>
@end

/// Firebase starts with the first call, not with the app, since it would slow down the app's start.
static void startFirebase(void)
{
  static dispatch_once_t once;
  dispatch_once(&once, ^{
    [FIRApp configure];
  });
}

static FIRCrashlytics *crashService(void)
{
  startFirebase();
  return [FIRCrashlytics crashlytics];
}

/// Firebase needs Apple's token as bytes. It comes as hexadecimal digits.
static FIRMessaging *pushService(NSString *appleToken)
{
  startFirebase();
  NSMutableData *token = [NSMutableData new];
  for (NSUInteger i = 0; i + 1 < appleToken.length; i += 2) {
    uint8_t byte = strtoul([appleToken substringWithRange:NSMakeRange(i, 2)].UTF8String, NULL, 16);
    [token appendBytes:&byte length:1];
  }
  [FIRMessaging messaging].APNSToken = token;
  return [FIRMessaging messaging];
}

@implementation BankServices

RCT_EXPORT_MODULE(BankServices)

/// Firebase must be started on the main queue.
- (dispatch_queue_t)methodQueue
{
  return dispatch_get_main_queue();
}

RCT_EXPORT_METHOD(log:(NSString *)line)
{
  [crashService() log:line];
}

RCT_EXPORT_METHOD(recordError:(NSString *)message calls:(NSArray<NSDictionary *> *)calls)
{
  NSMutableArray<FIRStackFrame *> *stack = [NSMutableArray new];
  for (NSDictionary *call in calls) {
    [stack addObject:[FIRStackFrame stackFrameWithSymbol:call[@"name"] file:call[@"place"] line:0]];
  }
  FIRExceptionModel *error = [FIRExceptionModel exceptionModelWithName:@"ScriptError" reason:message];
  error.stackTrace = stack;
  [crashService() recordExceptionModel:error];
}

RCT_EXPORT_METHOD(setUserId:(NSString *)userId)
{
  [crashService() setUserID:userId];
}

RCT_EXPORT_METHOD(setAttribute:(NSString *)name value:(NSString *)value)
{
  [crashService() setCustomValue:value forKey:name];
}

RCT_EXPORT_METHOD(getPushToken:(NSString *)appleToken
                  resolver:(RCTPromiseResolveBlock)resolve
                  rejecter:(RCTPromiseRejectBlock)reject)
{
  [pushService(appleToken) tokenWithCompletion:^(NSString *token, NSError *failure) {
    if (token) resolve(token);
    else reject(@"push", failure.localizedDescription, failure);
  }];
}

RCT_EXPORT_METHOD(subscribeTopic:(NSString *)topic
                  appleToken:(NSString *)appleToken
                  resolver:(RCTPromiseResolveBlock)resolve
                  rejecter:(RCTPromiseRejectBlock)reject)
{
  [pushService(appleToken) subscribeToTopic:topic completion:^(NSError *failure) {
    if (failure) reject(@"push", failure.localizedDescription, failure);
    else resolve(nil);
  }];
}

@end
