void blade(vec3 p, float turn, float lean, float long_, float wide, vec3 its) {
  p -= vec3(0., -.78, 0.);
  p.xy *= turned(turn);
  p.yz *= turned(-lean);
  float along = p.y / long_, edge = smoothstep(.2, 1., length(vec2(p.x / wide, (along - .55) * 2.)));
  p.z += edge * .05 * sin(atan(p.x, p.y - .5 * long_) * 15.) - .1 * along;
  float outline = (length(vec2(p.x / (wide * (.62 + .6 * clamp(along, 0., 1.))), (along - .5) * 2.)) - 1.) * wide * .7;
  outline += .02 * sin(atan(p.x, p.y - .5 * long_) * 23.);
  float rib = smoothstep(.05, .02, abs(p.x) / (1.2 - along)) + .5 * smoothstep(.8, 1., sin((p.y - abs(p.x)) * 24.));
  put(slab(outline, p.z, .03) * .6, mix(its, vec3(.93, .98, .76), min(1., rib) * .75), .2);
}

void shape(vec3 p) {
  blade(p - vec3(0., 0., -.3), 0., .0, 1.65, .44, tone * .74);
  blade(p - vec3(0., 0., -.22), -.5, .0, 1.5, .42, tone * .82);
  blade(p - vec3(0., 0., -.2), .5, .0, 1.5, .42, tone * .82);
  blade(p - vec3(0., 0., 0.), -.75, .1, 1.2, .36, tone * .92);
  blade(p - vec3(0., 0., 0.), .75, .1, 1.2, .36, tone * .92);
  blade(p - vec3(-.04, 0., .14), -.22, .1, 1.2, .38, tone);
  blade(p - vec3(.08, 0., .26), .26, .12, 1., .34, tone * 1.08);
}
