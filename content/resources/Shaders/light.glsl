// One warm light from above and a cool one from everywhere, softly mixed: no side is ever black. What lies in the shade gets
// light back from the street and the air, so that it keeps the place's colour and never turns grey.
uniform vec4 SunDirection = vec4(0.0, 1.0, 0.0, 0.0);
uniform vec4 SunColor;
uniform vec4 Ambient = vec4(1.0);

vec3 lightFrom(vec3 normal, vec3 direction, vec3 sun, vec3 ambient)
{
    float lit = dot(normal, direction);
    return ambient * (0.9 + 0.1 * normal.y) + sun * (lit * 0.27 + 0.73) + _FogColor.rgb * (0.15 - 0.15 * lit);
}

vec3 lightOn(vec3 normal)
{
    return lightFrom(normal, SunDirection.xyz, SunColor.rgb, Ambient.rgb);
}

// Shade deepens a colour. Light alone would leave pale walls grey in it.
vec3 litBy(vec3 light, vec3 color)
{
    vec3 seen = color * light;
    float shade = max(0.0, 1.0 - dot(light, vec3(0.3333)));
    return mix(vec3(dot(seen, vec3(0.3333))), seen, 1.0 + 1.6 * shade);
}
