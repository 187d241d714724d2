/*
 * What the operating system itself says of its memory: `currentLevel()` on macOS, `currentSnapshot()` on Windows.
 */
#include <node_api.h>

#ifdef __APPLE__
#include <sys/sysctl.h>

static napi_value current_level(napi_env env, napi_callback_info info) {
  int level = 0;
  size_t size = sizeof level;
  napi_value result;
  (void)info;
  if (sysctlbyname("kern.memorystatus_vm_pressure_level", &level, &size, NULL, 0) != 0) level = 0;
  const char *name = level == 1 ? "normal" : level == 2 ? "warning" : level == 4 ? "critical" : "unknown";
  napi_create_string_utf8(env, name, NAPI_AUTO_LENGTH, &result);
  return result;
}

#define NAME "currentLevel"
#define FUNCTION current_level

#elif defined(_WIN32)
#include <windows.h>
#include <psapi.h>

static void put(napi_env env, napi_value object, const char *name, double value) {
  napi_value number;
  napi_create_double(env, value, &number);
  napi_set_named_property(env, object, name, number);
}

/* What could not be read is left out. */
static napi_value current_snapshot(napi_env env, napi_callback_info info) {
  napi_value snapshot;
  MEMORYSTATUSEX memory = {.dwLength = sizeof memory};
  PERFORMANCE_INFORMATION performance = {.cb = sizeof performance};
  (void)info;
  napi_create_object(env, &snapshot);
  if (GlobalMemoryStatusEx(&memory)) {
    put(env, snapshot, "totalPhysicalBytes", (double)memory.ullTotalPhys);
    put(env, snapshot, "availablePhysicalBytes", (double)memory.ullAvailPhys);
    put(env, snapshot, "memoryLoadPercent", memory.dwMemoryLoad);
  }
  if (GetPerformanceInfo(&performance, sizeof performance)) {
    const double page = (double)performance.PageSize;
    const double total = (double)performance.CommitTotal * page;
    const double limit = (double)performance.CommitLimit * page;
    put(env, snapshot, "pageSizeBytes", page);
    put(env, snapshot, "commitTotalBytes", total);
    put(env, snapshot, "commitLimitBytes", limit);
    put(env, snapshot, "commitAvailableBytes", limit > total ? limit - total : 0);
  }
  return snapshot;
}

#define NAME "currentSnapshot"
#define FUNCTION current_snapshot

#else
#error "This system tells it without a module."
#endif

NAPI_MODULE_INIT() {
  napi_value function;
  napi_create_function(env, NAME, NAPI_AUTO_LENGTH, FUNCTION, NULL, &function);
  napi_set_named_property(env, exports, NAME, function);
  return exports;
}
