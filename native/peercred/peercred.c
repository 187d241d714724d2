/*
 * peerUid(descriptor): the effective user id of the process at the other end of a Unix domain connection, or -1 when
 * the system does not tell it.
 */
#define _GNU_SOURCE
#include <node_api.h>
#include <sys/socket.h>
#include <unistd.h>

static double uid_of_peer(int descriptor) {
#ifdef __linux__
  struct ucred peer;
  socklen_t size = sizeof peer;
  /* A socket of another family succeeds and names the user -1. */
  if (getsockopt(descriptor, SOL_SOCKET, SO_PEERCRED, &peer, &size) != 0 || size != sizeof peer) return -1;
  return peer.uid == (uid_t)-1 ? -1 : peer.uid;
#else
  uid_t user;
  gid_t group;
  return getpeereid(descriptor, &user, &group) == 0 ? user : -1;
#endif
}

static napi_value peer_uid(napi_env env, napi_callback_info info) {
  napi_value argument, result;
  size_t count = 1;
  int32_t descriptor = -1;
  double uid = -1;
  if (napi_get_cb_info(env, info, &count, &argument, NULL, NULL) == napi_ok && count == 1 &&
      napi_get_value_int32(env, argument, &descriptor) == napi_ok && descriptor >= 0)
    uid = uid_of_peer(descriptor);
  napi_create_double(env, uid, &result);
  return result;
}

NAPI_MODULE_INIT() {
  napi_value function;
  napi_create_function(env, "peerUid", NAPI_AUTO_LENGTH, peer_uid, NULL, &function);
  napi_set_named_property(env, exports, "peerUid", function);
  return exports;
}
