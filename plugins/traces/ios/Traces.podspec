Pod::Spec.new do |s|
  s.name           = 'Traces'
  s.version        = '1.0.0'
  s.summary        = 'Clears what a person leaves on the phone'
  s.author         = 'Campus app'
  s.homepage       = 'https://campus-app.example'
  s.license        = 'UNLICENSED'
  s.source         = { git: '' }
  s.platforms      = { ios: '16.4' }
  s.swift_version  = '5.9'
  s.static_framework = true
  s.dependency 'ExpoModulesCore'
  s.source_files = '**/*.swift'
end
