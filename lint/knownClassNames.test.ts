import { RuleTester } from 'eslint';
import rule from './knownClassNames';

const tester = new RuleTester({ languageOptions: { parserOptions: { ecmaFeatures: { jsx: true } } } });

tester.run('known class names', rule, {
  valid: [
    '<View className="web:invisible elevation-card min-h-field text-[16px] -mr-[11px] group" />',
    "<View className={cn(size === 'large' && 'px-4')} />",
    "const moving = 'transform 0.25s ease-out'",
    "const text = 'Ein flex-row steht hier'",
  ],
  invalid: [
    ['<View className="flex-row bg-buton" />', 'bg-buton'],
    ["<View className={size === 'large' ? 'px-4' : 'px-huge'} />", 'px-huge'],
    ['<View contentContainerClassName={`${frame} w-${size}`} />', 'w-'],
    ["cn('flex-1', isOpen && 'shadow-crad')", 'shadow-crad'],
    ["const looks = { filled: { text: 'text-center text-grey' } }", 'text-grey'],
  ].map(([code = '', name]) => ({ code, errors: [{ message: `No style is called ${name}.` }] })),
});
