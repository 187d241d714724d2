// Loaded before everything else (LD_PRELOAD), this makes a disk fail at times for Node and all processes of Node that it starts:
// of the calls for files below the folder FAILING_DISK, one in FAILING_ONE_IN does nothing, and answers that the disk failed.
#define _GNU_SOURCE
#include <dlfcn.h>
#include <errno.h>
#include <stdarg.h>
#include <stdio.h>
#include <stdlib.h>
#include <string.h>
#include <time.h>
#include <unistd.h>

#define SETTINGS 3

static const char *const names[SETTINGS] = {"LD_PRELOAD", "FAILING_DISK", "FAILING_ONE_IN"};
static char *settings[SETTINGS];
static const char *folder;
static unsigned long one_in;
static _Atomic unsigned long seed;

__attribute__((constructor)) static void begin(void) {
  for (int index = 0; index < SETTINGS; index++) {
    const char *setting = getenv(names[index]);
    settings[index] = strdup(setting ? setting : "");
  }
  folder = settings[1];
  one_in = strtoul(settings[2], NULL, 10);
  // Other programs, such as the browser, have a sound disk.
  unsetenv("LD_PRELOAD");
  struct timespec now;
  clock_gettime(CLOCK_MONOTONIC, &now);
  seed = (unsigned long)now.tv_nsec ^ ((unsigned long)getpid() << 32);
}

static int is_unlucky(void) {
  unsigned long value = seed += 0x9e3779b97f4a7c15UL;
  value = (value ^ (value >> 30)) * 0xbf58476d1ce4e5b9UL;
  value = (value ^ (value >> 27)) * 0x94d049bb133111ebUL;
  return one_in && (value ^ (value >> 31)) % one_in == 0;
}

static int fails_at(const char *path) {
  if (!is_unlucky() || strncmp(path, folder, strlen(folder)) != 0) return 0;
  errno = EIO;
  return 1;
}

static int fails_in(int file) {
  if (!is_unlucky()) return 0;
  char link[32], path[4096];
  snprintf(link, sizeof link, "/proc/self/fd/%d", file);
  ssize_t length = readlink(link, path, sizeof path);
  if (length < (ssize_t)strlen(folder) || strncmp(path, folder, strlen(folder)) != 0) return 0;
  errno = EIO;
  return 1;
}

#define REPLACE(result, name, parameters, values, failure)                  \
  result name parameters {                                                  \
    static result(*real) parameters;                                        \
    if (!real) real = (result(*) parameters)dlsym(RTLD_NEXT, #name);        \
    return failure ? -1 : real values;                                      \
  }
#define OF_FILE(result, name, parameters, values) REPLACE(result, name, parameters, values, fails_in(file))
#define OF_PATH(name, parameters, values) REPLACE(int, name, parameters, values, fails_at(path))

OF_FILE(ssize_t, read, (int file, void *to, size_t size), (file, to, size))
OF_FILE(ssize_t, pread64, (int file, void *to, size_t size, off_t at), (file, to, size, at))
OF_FILE(ssize_t, write, (int file, const void *from, size_t size), (file, from, size))
OF_FILE(ssize_t, pwrite64, (int file, const void *from, size_t size, off_t at), (file, from, size, at))
OF_FILE(int, fsync, (int file), (file))
OF_FILE(int, fdatasync, (int file), (file))
OF_FILE(int, ftruncate64, (int file, off_t size), (file, size))
OF_PATH(rename, (const char *path, const char *to), (path, to))
OF_PATH(unlink, (const char *path), (path))

int open64(const char *path, int flags, ...) {
  static int (*real)(const char *, int, ...);
  if (!real) real = (int (*)(const char *, int, ...))dlsym(RTLD_NEXT, "open64");
  va_list rest;
  va_start(rest, flags);
  mode_t mode = va_arg(rest, mode_t);
  va_end(rest);
  return fails_at(path) ? -1 : real(path, flags, mode);
}

int execvp(const char *program, char *const arguments[]) {
  static int (*real)(const char *, char *const[]);
  if (!real) real = (int (*)(const char *, char *const[]))dlsym(RTLD_NEXT, "execvp");
  const char *name = strrchr(program, '/');
  if (name && strcmp(name, "/node") == 0)
    for (int index = 0; index < SETTINGS; index++) setenv(names[index], settings[index], 1);
  return real(program, arguments);
}
