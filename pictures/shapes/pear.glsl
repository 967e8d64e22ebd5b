void shape(vec3 p) {
  p.xy *= turned(.14);
  float body = either(egg(p + vec3(0., .24, 0.), vec3(.54, .5, .52)), egg(p - vec3(0., .32, 0.), vec3(.28, .4, .28)), .28);
  vec3 skin = mix(vec3(.8, .86, .3), vec3(.93, .66, .28), .6 * smoothstep(0., .5, p.x - .3 * p.y));
  put(body, skin * (1. - .05 * smoothstep(.7, 1., sin(p.x * 40.) * sin(p.y * 37.) * sin(p.z * 33.) * 4.)), .7);
  stem(p, .72, .5);
}
