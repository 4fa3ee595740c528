Pod::Spec.new do |s|
  s.name             = 'SpokenHints'
  s.version          = '1.0.0'
  s.summary          = 'What VoiceOver adds to texts with links, in Portuguese.'
  s.author           = 'Corvenal'
  s.homepage         = 'https://corvenal.example'
  s.platforms        = { :ios => '16.4' }
  s.source           = { git: '' }
  s.static_framework = true
  s.source_files     = '**/*.m'

  # Finds React Native's headers, whether it is prebuilt or not.
  install_modules_dependencies(s)
end
