# Lets Firebase's pods say whether they can be installed as the iOS project wants them: ruby scripts/checkPods.rb ios
require 'json'

project = ARGV.fetch(0)
linkage = JSON.parse(File.read("#{project}/Podfile.properties.json"))['ios.useFrameworks']
File.read("#{project}/Podfile").scan(/^\$RN.*$/) { |setting| eval(setting) }

# As much of CocoaPods and React Native as they ask.
module Pod
  class Informative < StandardError; end
end
def spm_dependency(*); end
Part = Struct.new(:name, :target_definition, :build_type, :aggregate_targets, :static?, keyword_init: true) do
  def dependency(*); end
end
build_type = Part.new(static?: linkage == 'static')
target = Part.new(name: 'app', target_definition: Part.new(build_type: build_type))

require_relative '../node_modules/@react-native-firebase/app/firebase_spm'
firebase_dependency(Part.new(name: 'RNFBApp'), '1', ['FirebaseCore'], 'Firebase/CoreOnly')
rnfirebase_fail_if_spm_static_linkage!(Part.new(aggregate_targets: [target]))
