// blend none, cull back, depth write
#include "bend.glsl"
#include "light.glsl"
uniform vec4 _Color = vec4(1.0);
uniform float _ColorEffect;                                     // 1: shades of the one colour, as if cast in metal
// A light of his own, for the way from one scene into another. Without a colour the scene's light shines on him.
uniform vec4 _LightDirection;                                   // towards the light
uniform vec4 _LightColor;
uniform vec4 _LightAmbient;
uniform vec4 _RimColor = vec4(1.0, 0.96, 0.86, 0.45);           // alpha: how strong
uniform sampler2D _MainTex;

[vertex]
in vec3 Position;
in vec3 Normal;
in vec4 Color;
in vec2 Uv;                                                     // below 0: no picture here
out vec2 uv;
out vec3 shade;
out vec3 normal;
out vec3 toEye;
out float fog;

void main()
{
    vec3 p = (World * vec4(Position, 1.0)).xyz;
    normal = normalize(mat3(World) * Normal);
    vec3 light = _LightColor == vec4(0.0) ? lightOn(normal)
        : lightFrom(normal, _LightDirection.xyz, _LightColor.rgb, _LightAmbient.rgb);
    vec3 metal = vec3(0.5 + 0.55 * dot(Color.rgb, vec3(0.3333)));
    shade = litBy(mix(vec3(1.0), light, Color.a), mix(Color.rgb, metal, _ColorEffect) * _Color.rgb);
    uv = Uv;
    toEye = Origin - p;
    fog = fogAt(p);
    gl_Position = inPicture(bend(p));
}

[fragment]
in vec2 uv;
in vec3 shade;
in vec3 normal;
in vec3 toEye;
in float fog;
out vec4 Result;

void main()
{
    // Edges in front of the street glow, so that the runner stands out everywhere. Few pixels: it may cost a little.
    float edge = 1.0 - abs(dot(normalize(normal), normalize(toEye)));
    vec3 picture = texture(_MainTex, uv).rgb;
    vec3 painted = uv.x < 0.0 ? shade : shade * picture;
    vec3 color = mix(painted, _RimColor.rgb, _RimColor.a * smoothstep(0.55, 1.0, edge));
    Result = vec4(mix(color, _FogColor.rgb, fog), 1.0);
}
