// blend none, cull back, depth write
#include "bend.glsl"
#include "light.glsl"
uniform vec4 _Color = vec4(1.0);
uniform float _ColorEffect;                                     // 1: the colour alone, as if made of one piece
uniform vec4 _LightDirection = vec4(-0.35, 0.8, -0.5, 0.0);     // towards the light
uniform vec4 _LightColor = vec4(0.85, 0.78, 0.69, 1.0);
uniform vec4 _LightAmbient = vec4(0.25, 0.29, 0.38, 1.0);
uniform vec4 _RimColor = vec4(1.0, 0.96, 0.86, 0.45);           // alpha: how strong

[vertex]
in vec3 Position;
in vec3 Normal;
in vec4 Color;
out vec3 shade;
out vec3 normal;
out vec3 toEye;
out float fog;

void main()
{
    vec3 p = (World * vec4(Position, 1.0)).xyz;
    normal = normalize(mat3(World) * Normal);
    shade = litBy(mix(vec3(1.0), lightFrom(normal, _LightDirection.xyz, _LightColor.rgb, _LightAmbient.rgb), Color.a),
        mix(Color.rgb, vec3(1.0), _ColorEffect) * _Color.rgb);
    toEye = Origin - p;
    fog = fogAt(p);
    gl_Position = inPicture(bend(p));
}

[fragment]
in vec3 shade;
in vec3 normal;
in vec3 toEye;
in float fog;
out vec4 Result;

void main()
{
    // Edges in front of the street glow, so that the runner stands out everywhere. Few pixels: it may cost a little.
    float edge = 1.0 - abs(dot(normalize(normal), normalize(toEye)));
    vec3 color = mix(shade, _RimColor.rgb, _RimColor.a * smoothstep(0.55, 1.0, edge));
    Result = vec4(mix(color, _FogColor.rgb, fog), 1.0);
}
