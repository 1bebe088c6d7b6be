// blend none, cull back, depth write
#include "bend.glsl"
#include "light.glsl"
#include "animated.glsl"
#include "frames.glsl"
uniform vec4 _Color = vec4(1.0);
uniform sampler2D _MainTex;

[vertex]
in vec3 Position;
in vec3 Normal;
in vec4 Color;
in vec2 Uv;         // below 0: no texture here
out vec3 shade;
out vec2 uv;
out float fog;
out float textured;

void main()
{
    vec3 p = shaken((World * vec4(Position, 1.0)).xyz);
    shade = litBy(mix(vec3(lampAt(p)), lightOn(normalize(mat3(World) * Normal)), Color.a), Color.rgb * _Color.rgb);
    fog = fogAt(p);
    uv = inFrame(Uv);
    textured = Uv.x < 0.0 ? 0.0 : 1.0;
    gl_Position = inPicture(bend(p));
}

[fragment]
in vec3 shade;
in vec2 uv;
in float fog;
in float textured;
out vec4 Result;

void main()
{
    vec4 picture = texture(_MainTex, uv);
    // Where the picture is transparent, the colour below it shows.
    vec3 color = mix(shade, shade * picture.rgb + shade * (1.0 - picture.a), textured);
    Result = vec4(mix(color, _FogColor.rgb, fog), 1.0);
}
