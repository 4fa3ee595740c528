Pod::Spec.new do |s|
  s.name             = 'PageData'
  s.version          = '1.0.0'
  s.summary          = 'Removes what web pages have stored.'
  s.author           = 'Corvenal'
  s.homepage         = 'https://corvenal.example'
  s.platforms        = { :ios => '16.4' }
  s.swift_version    = '5.9'
  s.source           = { git: '' }
  s.static_framework = true
  s.source_files     = '**/*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
  s.frameworks       = 'WebKit'

  s.dependency 'ExpoModulesCore'
end
