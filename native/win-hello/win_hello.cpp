// Windows Hello: a sheet that checks who is there, and keys that sign only after such a check. What a key signs is the same
// each time, so that a signature can serve as a secret.
#include <node_api.h>
#include <windows.h>

#include <UserConsentVerifierInterop.h>
#include <winrt/Windows.Foundation.h>
#include <winrt/Windows.Security.Credentials.UI.h>
#include <winrt/Windows.Security.Credentials.h>
#include <winrt/Windows.Security.Cryptography.h>
#include <winrt/Windows.Storage.Streams.h>

#include <functional>
#include <stdexcept>
#include <string>
#include <thread>
#include <vector>

using namespace winrt::Windows::Security::Credentials;
using namespace winrt::Windows::Security::Credentials::UI;
using winrt::Windows::Security::Cryptography::CryptographicBuffer;
using Bytes = std::vector<uint8_t>;
using Answer = std::function<napi_value(napi_env)>;

namespace {

// An empty text for anything that is none.
winrt::hstring text_of(napi_env env, napi_value value) {
  size_t length = 0;
  if (napi_get_value_string_utf8(env, value, nullptr, 0, &length) != napi_ok) return {};
  std::string text(length + 1, '\0');
  napi_get_value_string_utf8(env, value, text.data(), text.size(), &length);
  text.resize(length);
  return winrt::to_hstring(text);
}

napi_value boolean(napi_env env, bool value) {
  napi_value result;
  napi_get_boolean(env, value, &result);
  return result;
}

napi_value nothing(napi_env env) {
  napi_value result;
  napi_get_undefined(env, &result);
  return result;
}

// The person answers on a thread of its own, so that the application goes on meanwhile.
struct Task {
  napi_async_work work = nullptr;
  napi_deferred promise = nullptr;
  std::function<Answer()> run;
  Answer answer;
  std::string failure;
};

void run_task(napi_env, void *data) {
  auto *task = static_cast<Task *>(data);
  try {
    winrt::init_apartment();
    task->answer = task->run();
  } catch (const winrt::hresult_error &error) {
    task->failure = winrt::to_string(error.message());
  } catch (const std::exception &error) {
    task->failure = error.what();
  }
}

void settle_task(napi_env env, napi_status, void *data) {
  auto *task = static_cast<Task *>(data);
  if (task->answer) {
    napi_resolve_deferred(env, task->promise, task->answer(env));
  } else {
    napi_value message, error;
    const std::string text = task->failure.empty() ? "Windows Hello did not answer." : task->failure;
    napi_create_string_utf8(env, text.c_str(), text.size(), &message);
    napi_create_error(env, nullptr, message, &error);
    napi_reject_deferred(env, task->promise, error);
  }
  napi_delete_async_work(env, task->work);
  delete task;
}

napi_value start(napi_env env, std::function<Answer()> run) {
  auto *task = new Task;
  task->run = std::move(run);
  napi_value promise, name;
  napi_create_promise(env, &task->promise, &promise);
  napi_create_string_utf8(env, "korvano:windows-hello", NAPI_AUTO_LENGTH, &name);
  napi_create_async_work(env, nullptr, name, run_task, settle_task, task, &task->work);
  napi_queue_async_work(env, task->work);
  return promise;
}

// These ask without a sheet, from a thread that may wait.
template <typename Ask> bool is_true(Ask ask) {
  bool answer = false;
  std::thread([&] {
    try {
      winrt::init_apartment();
      answer = ask();
    } catch (...) {
      answer = false;
    }
  }).join();
  return answer;
}

napi_value can_verify(napi_env env, napi_callback_info) {
  return boolean(env, is_true([] {
                   return UserConsentVerifier::CheckAvailabilityAsync().get() ==
                          UserConsentVerifierAvailability::Available;
                 }));
}

napi_value can_hold_keys(napi_env env, napi_callback_info) {
  return boolean(env, is_true([] { return KeyCredentialManager::IsSupportedAsync().get(); }));
}

std::vector<napi_value> arguments_of(napi_env env, napi_callback_info info) {
  size_t count = 3;
  std::vector<napi_value> values(count);
  // Those that are missing are undefined.
  napi_get_cb_info(env, info, &count, values.data(), nullptr, nullptr);
  return values;
}

napi_value request_verification(napi_env env, napi_callback_info info) {
  const auto reason = text_of(env, arguments_of(env, info)[0]);
  const HWND window = GetForegroundWindow();
  return start(env, [reason, window]() -> Answer {
    using Verification = winrt::Windows::Foundation::IAsyncOperation<UserConsentVerificationResult>;
    const auto verifier = winrt::get_activation_factory<UserConsentVerifier, IUserConsentVerifierInterop>();
    Verification asked{nullptr};
    winrt::check_hresult(verifier->RequestVerificationForWindowAsync(
        window, static_cast<HSTRING>(winrt::get_abi(reason)), winrt::guid_of<Verification>(),
        winrt::put_abi(asked)));
    const bool is_verified = asked.get() == UserConsentVerificationResult::Verified;
    return [is_verified](napi_env settled) { return boolean(settled, is_verified); };
  });
}

napi_value create_credential(napi_env env, napi_callback_info info) {
  const auto account = text_of(env, arguments_of(env, info)[0]);
  return start(env, [account]() -> Answer {
    const auto created =
        KeyCredentialManager::RequestCreateAsync(account, KeyCredentialCreationOption::ReplaceExisting).get();
    if (created.Status() != KeyCredentialStatus::Success)
      throw std::runtime_error("Windows Hello was declined.");
    return nothing;
  });
}

napi_value derive_secret(napi_env env, napi_callback_info info) {
  const auto values = arguments_of(env, info);
  const auto account = text_of(env, values[0]);
  napi_typedarray_type type;
  size_t length = 0;
  void *data = nullptr;
  if (napi_get_typedarray_info(env, values[1], &type, &length, &data, nullptr, nullptr) != napi_ok ||
      type != napi_uint8_array) {
    napi_throw_type_error(env, nullptr, "The challenge has to be bytes.");
    return nullptr;
  }
  const auto *bytes = static_cast<const uint8_t *>(data);
  return start(env, [account, challenge = Bytes(bytes, bytes + length)]() -> Answer {
    const auto opened = KeyCredentialManager::OpenAsync(account).get();
    if (opened.Status() != KeyCredentialStatus::Success)
      throw std::runtime_error("Biometric unlock is not set up on this device.");
    const auto signed_challenge =
        opened.Credential().RequestSignAsync(CryptographicBuffer::CreateFromByteArray(challenge)).get();
    if (signed_challenge.Status() != KeyCredentialStatus::Success)
      throw std::runtime_error("Windows Hello was declined.");
    winrt::com_array<uint8_t> signature;
    CryptographicBuffer::CopyToByteArray(signed_challenge.Result(), signature);
    return [secret = Bytes(signature.begin(), signature.end())](napi_env settled) mutable {
      napi_value result;
      napi_create_buffer_copy(settled, secret.size(), secret.data(), nullptr, &result);
      SecureZeroMemory(secret.data(), secret.size());
      return result;
    };
  });
}

napi_value delete_credential(napi_env env, napi_callback_info info) {
  const auto values = arguments_of(env, info);
  const auto account = text_of(env, values[0]);
  napi_value strict;
  bool is_strict = false;
  napi_valuetype type = napi_undefined;
  napi_typeof(env, values[1], &type);
  if (type == napi_object && napi_get_named_property(env, values[1], "strict", &strict) == napi_ok)
    napi_get_value_bool(env, strict, &is_strict);
  return start(env, [account, is_strict]() -> Answer {
    try {
      if (KeyCredentialManager::OpenAsync(account).get().Status() != KeyCredentialStatus::NotFound)
        KeyCredentialManager::DeleteAsync(account).get();
    } catch (...) {
      if (is_strict) throw;
    }
    return nothing;
  });
}

void add(napi_env env, napi_value object, const char *name, napi_callback callback) {
  napi_value function;
  napi_create_function(env, name, NAPI_AUTO_LENGTH, callback, nullptr, &function);
  napi_set_named_property(env, object, name, function);
}

} // namespace

NAPI_MODULE_INIT() {
  napi_value provider, id;
  add(env, exports, "isAvailable", can_verify);
  add(env, exports, "requestVerification", request_verification);
  napi_create_object(env, &provider);
  napi_create_string_utf8(env, "windows-hello", NAPI_AUTO_LENGTH, &id);
  napi_set_named_property(env, provider, "id", id);
  add(env, provider, "isAvailable", can_hold_keys);
  add(env, provider, "createCredential", create_credential);
  add(env, provider, "deriveSecret", derive_secret);
  add(env, provider, "deleteCredential", delete_credential);
  napi_set_named_property(env, exports, "keyProvider", provider);
  return exports;
}
