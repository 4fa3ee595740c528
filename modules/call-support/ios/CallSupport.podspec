Pod::Spec.new do |s|
  s.name             = 'CallSupport'
  s.version          = '1.0.0'
  s.summary          = 'What calls need of the phone and no library offers.'
  s.author           = 'Corvenal'
  s.homepage         = 'https://corvenal.example'
  s.platforms        = { :ios => '16.4' }
  s.swift_version    = '5.9'
  s.source           = { git: '' }
  s.static_framework = true
  s.source_files     = '**/*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
  s.frameworks       = 'CallKit', 'PushKit'

  s.dependency 'ExpoModulesCore'
  s.dependency 'RNCallKeep'
  s.dependency 'RNVoipPushNotification'
end
