void shape(vec3 p) {
  p.xy *= turned(.18);
  p.y += .3;
  float a = atan(p.z, p.x) / 6.2832 * 11.;
  vec2 cell = vec2(a + p.y * 5.5, a - p.y * 5.5);
  vec2 at = abs(fract(cell) - .5);
  float seam = max(at.x, at.y), eye = length(fract(cell) - .5);
  vec3 skin = mix(vec3(1., .72, .2), vec3(.78, .45, .1), smoothstep(.38, .5, seam));
  skin = mix(vec3(.6, .36, .1), skin, smoothstep(.08, .14, eye));
  skin = mix(skin, skin * vec3(.8, 1.02, .6), smoothstep(.1, .6, p.y));
  put((egg(p, vec3(.46, .6, .46)) + .045 * smoothstep(.25, .5, seam)) * .7, skin, .3);
  for (float i = 0.; i < 5.; i++) leaf(p, vec3(0., .46, -.12), (i - 2.) * .42, .0, .78 - .07 * abs(i - 2.), .095, deepGreen * .9);
  for (float i = 0.; i < 4.; i++) leaf(p, vec3(0., .48, .08), (i - 1.5) * .5, .12, .56, .09, mix(deepGreen, green, .5));
  for (float i = 0.; i < 3.; i++) leaf(p, vec3(0., .46, .2), (i - 1.) * .6, .3, .34, .08, green);
}
