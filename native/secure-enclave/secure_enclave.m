/*
 * Keychain items that macOS releases only to the fingerprints enrolled when they were stored. Statuses are those of the
 * Keychain, 0 for success. They need the entitlement `keychain-access-groups`.
 */
#define __STDC_WANT_LIB_EXT1__ 1
#import <Foundation/Foundation.h>
#import <LocalAuthentication/LocalAuthentication.h>
#import <Security/Security.h>
#include <node_api.h>
#include <string.h>

static NSString *const SERVICE = @"app.korvano";
enum { NOT_FOUND = 1, DENIED = 2 };

static NSMutableDictionary *item_of(NSString *account) {
  return [@{
    (__bridge id)kSecClass : (__bridge id)kSecClassGenericPassword,
    (__bridge id)kSecAttrService : SERVICE,
    (__bridge id)kSecAttrAccount : account,
    (__bridge id)kSecUseDataProtectionKeychain : @YES,
  } mutableCopy];
}

/* An empty text for anything that is none. */
static NSString *text_of(napi_env env, napi_value value) {
  size_t length = 0;
  if (napi_get_value_string_utf8(env, value, NULL, 0, &length) != napi_ok) return @"";
  NSMutableData *bytes = [NSMutableData dataWithLength:length + 1];
  napi_get_value_string_utf8(env, value, bytes.mutableBytes, length + 1, &length);
  return [NSString stringWithUTF8String:bytes.bytes] ?: @"";
}

static napi_value number(napi_env env, int32_t value) {
  napi_value result;
  napi_create_int32(env, value, &result);
  return result;
}

static OSStatus remove_item(NSString *account) {
  OSStatus status = SecItemDelete((__bridge CFDictionaryRef)item_of(account));
  return status == errSecItemNotFound ? errSecSuccess : status;
}

static napi_value available(napi_env env, napi_callback_info info) {
  napi_value result;
  @autoreleasepool {
    BOOL usable = [[LAContext new] canEvaluatePolicy:LAPolicyDeviceOwnerAuthenticationWithBiometrics error:nil];
    napi_get_boolean(env, usable, &result);
  }
  return result;
}

static napi_value store_secret(napi_env env, napi_callback_info info) {
  napi_value arguments[2];
  size_t count = 2, length = 0;
  void *bytes = NULL;
  napi_get_cb_info(env, info, &count, arguments, NULL, NULL);
  if (count < 2 || napi_get_buffer_info(env, arguments[1], &bytes, &length) != napi_ok || length == 0)
    return number(env, errSecParam);
  @autoreleasepool {
    NSString *account = text_of(env, arguments[0]);
    SecAccessControlRef access = SecAccessControlCreateWithFlags(
        NULL, kSecAttrAccessibleWhenUnlockedThisDeviceOnly, kSecAccessControlBiometryCurrentSet, NULL);
    if (account.length == 0 || access == NULL) {
      if (access) CFRelease(access);
      return number(env, errSecParam);
    }
    OSStatus status = remove_item(account);
    if (status == errSecSuccess) {
      NSMutableDictionary *item = item_of(account);
      item[(__bridge id)kSecAttrAccessControl] = (__bridge id)access;
      /* The caller's own bytes, which it overwrites: no copy of ours stays behind. */
      item[(__bridge id)kSecValueData] = [NSData dataWithBytesNoCopy:bytes length:length freeWhenDone:NO];
      status = SecItemAdd((__bridge CFDictionaryRef)item, NULL);
    }
    CFRelease(access);
    return number(env, status);
  }
}

static napi_value delete_secret(napi_env env, napi_callback_info info) {
  napi_value argument;
  size_t count = 1;
  napi_get_cb_info(env, info, &count, &argument, NULL, NULL);
  @autoreleasepool {
    return number(env, count == 1 ? remove_item(text_of(env, argument)) : errSecParam);
  }
}

/* One Touch ID sheet. It waits on a thread, so that the application goes on meanwhile. */
typedef struct {
  napi_async_work work;
  napi_deferred answer;
  CFStringRef account, reason;
  CFDataRef secret;
  OSStatus status;
} Sheet;

static void show_sheet(napi_env env, void *data) {
  Sheet *sheet = data;
  @autoreleasepool {
    LAContext *context = [LAContext new];
    context.localizedReason = (__bridge NSString *)sheet->reason;
    NSMutableDictionary *query = item_of((__bridge NSString *)sheet->account);
    query[(__bridge id)kSecReturnData] = @YES;
    query[(__bridge id)kSecUseAuthenticationContext] = context;
    sheet->status = SecItemCopyMatching((__bridge CFDictionaryRef)query, (CFTypeRef *)&sheet->secret);
  }
}

static void close_sheet(napi_env env, napi_status outcome, void *data) {
  Sheet *sheet = data;
  if (outcome == napi_ok && sheet->status == errSecSuccess && sheet->secret) {
    napi_value secret;
    size_t length = (size_t)CFDataGetLength(sheet->secret);
    UInt8 *bytes = (UInt8 *)CFDataGetBytePtr(sheet->secret);
    napi_create_buffer_copy(env, length, bytes, NULL, &secret);
    memset_s(bytes, length, 0, length);
    napi_resolve_deferred(env, sheet->answer, secret);
  } else {
    napi_value message, error;
    int32_t code = sheet->status == errSecItemNotFound   ? NOT_FOUND
                   : sheet->status == errSecUserCanceled ? DENIED
                                                         : (int32_t)sheet->status;
    napi_create_string_utf8(env, "The Keychain did not release the item.", NAPI_AUTO_LENGTH, &message);
    napi_create_error(env, NULL, message, &error);
    napi_set_named_property(env, error, "code", number(env, code));
    napi_reject_deferred(env, sheet->answer, error);
  }
  if (sheet->secret) CFRelease(sheet->secret);
  CFRelease(sheet->account);
  CFRelease(sheet->reason);
  napi_delete_async_work(env, sheet->work);
  free(sheet);
}

static napi_value load_secret(napi_env env, napi_callback_info info) {
  napi_value arguments[2], name, promise;
  size_t count = 2;
  napi_get_cb_info(env, info, &count, arguments, NULL, NULL);
  Sheet *sheet = calloc(1, sizeof *sheet);
  @autoreleasepool {
    sheet->account = CFBridgingRetain(text_of(env, arguments[0]));
    sheet->reason = CFBridgingRetain(text_of(env, arguments[1]));
  }
  napi_create_promise(env, &sheet->answer, &promise);
  napi_create_string_utf8(env, "korvano:touch-id", NAPI_AUTO_LENGTH, &name);
  napi_create_async_work(env, NULL, name, show_sheet, close_sheet, sheet, &sheet->work);
  napi_queue_async_work(env, sheet->work);
  return promise;
}

NAPI_MODULE_INIT() {
  const napi_property_descriptor functions[] = {
      {"available", NULL, available, NULL, NULL, NULL, napi_enumerable, NULL},
      {"storeSecret", NULL, store_secret, NULL, NULL, NULL, napi_enumerable, NULL},
      {"loadSecret", NULL, load_secret, NULL, NULL, NULL, napi_enumerable, NULL},
      {"deleteSecret", NULL, delete_secret, NULL, NULL, NULL, napi_enumerable, NULL},
  };
  napi_define_properties(env, exports, sizeof functions / sizeof *functions, functions);
  return exports;
}
