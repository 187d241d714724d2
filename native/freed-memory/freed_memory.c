/*
 * release(): gives the memory that this process has freed back to the computer. The allocator keeps it for the next use, which
 * may never come. Resolves when it has: meanwhile the process goes on.
 */
#include <node_api.h>
#include <stdlib.h>
#ifdef __APPLE__
#include <malloc/malloc.h>
#else
#include <malloc.h>
#endif

typedef struct {
  napi_async_work work;
  napi_deferred deferred;
} release_call;

static void carry_out(napi_env env, void *data) {
  (void)env;
  (void)data;
#if defined(__GLIBC__)
  malloc_trim(0);
#elif defined(__APPLE__)
  malloc_zone_pressure_relief(NULL, 0);
#endif
}

static void finish(napi_env env, napi_status status, void *data) {
  release_call *call = data;
  napi_value nothing;
  (void)status;
  napi_get_undefined(env, &nothing);
  napi_resolve_deferred(env, call->deferred, nothing);
  napi_delete_async_work(env, call->work);
  free(call);
}

static napi_value release(napi_env env, napi_callback_info info) {
  napi_value promise, name;
  release_call *call = malloc(sizeof *call);
  (void)info;
  if (call == NULL) return NULL;
  if (napi_create_promise(env, &call->deferred, &promise) != napi_ok) {
    free(call);
    return NULL;
  }
  napi_create_string_utf8(env, "release", NAPI_AUTO_LENGTH, &name);
  if (napi_create_async_work(env, NULL, name, carry_out, finish, call, &call->work) != napi_ok ||
      napi_queue_async_work(env, call->work) != napi_ok) {
    napi_value nothing;
    napi_get_undefined(env, &nothing);
    napi_resolve_deferred(env, call->deferred, nothing);
    free(call);
  }
  return promise;
}

NAPI_MODULE_INIT() {
  napi_value function;
  napi_create_function(env, "release", NAPI_AUTO_LENGTH, release, NULL, &function);
  napi_set_named_property(env, exports, "release", function);
  return exports;
}
